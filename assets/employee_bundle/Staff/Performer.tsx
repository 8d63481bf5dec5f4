import { Prefab } from '@engine';
import { Employee } from '../../common_bundle/World/actors';

export default new Prefab(<Employee />);
