import { describeService, securitySchemes } from '../builders/document'
import { get, patch } from '../builders/operations'
import { standardParameters } from '../builders/parameters'
import { choice, closed, internal, list, str } from '../builders/schemas'
import { errorRecord } from '../common/errorRecord'

/** Simulated customers for load tests and demonstrations. */
export const CustomerSimulationSpec = describeService({
  info: {
    version: 'v1',
    title: 'Tavro Customer Simulation API',
    description:
      'Simulated customers that call the platform all the time, as real ones do, for load tests and demonstrations. A simulation is started, stopped or cleaned by its status.',
    contact: { name: 'Platform team', email: 'platform@tavro.example' },
  },
  operations: [
    get('/customerSimulation/simulations', 'LIST-simulations', {
      internal,
      200: closed({ data: list('Simulation') }),
    }),
    patch('/customerSimulation/simulations/{simulationCode}', 'PATCH-simulation', {
      summary: 'Starts, stops or cleans the simulation',
      internal,
      path: {
        'simulationCode*': str(),
      },
      body: closed({ status: 'SimulationStatus' }),
      200: 'Simulation',
    }),
  ],
  schemas: {
    SimulationStatus: choice(
      ['running', 'stopped', 'cleaned'],
      { internal },
      'cleaned: stopped, and all of its data is deleted',
    ),
    SimulationCode: choice(
      [
        'dovrick',
        'tarvenCounty',
        'tolsk',
        'salesDemoSmall',
        'ulmaskRfp',
        'vornell',
        'kvo',
        'salesDemoLarge',
      ],
      { internal },
    ),
    Simulation: closed({ 'code*': 'SimulationCode', 'status*': 'SimulationStatus' }, { internal }),
    Error: errorRecord,
  },
  parameters: standardParameters,
  securitySchemes,
  tags: [{ name: 'Simulations' }],
})
